package example.zuvi.customer;

import android.graphics.Color;
import android.os.Build;
import android.os.Bundle;
import androidx.activity.EdgeToEdge;
import androidx.activity.SystemBarStyle;
import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {

    private static final float LARGEST_TEXT = 1.3f;

    @Override
    public void onCreate(Bundle state) {
        registerPlugin(WebPagesPlugin.class);
        registerPlugin(InformationPlugin.class);
        registerPlugin(SmsCodesPlugin.class);
        registerPlugin(AdvertisingPlugin.class);
        super.onCreate(state);
        // Texts grow as the customer has set the phone, as far as every page holds them.
        float size = Math.min(getResources().getConfiguration().fontScale, LARGEST_TEXT);
        getBridge().getWebView().getSettings().setTextZoom(Math.round(size * 100));
        // Older phones have web views that don't know what the bars and the keyboard cover; there the app stays between them.
        if (Build.VERSION.SDK_INT < 30) return;
        EdgeToEdge.enable(this, SystemBarStyle.dark(Color.TRANSPARENT), SystemBarStyle.dark(Color.BLACK));
    }
}
