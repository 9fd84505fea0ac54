package example.zuvi.customer;

import android.content.Intent;
import android.graphics.Color;
import android.os.Build;
import android.os.Bundle;
import android.view.View;
import android.webkit.WebView;
import androidx.activity.EdgeToEdge;
import androidx.activity.SystemBarStyle;
import androidx.core.graphics.Insets;
import androidx.core.view.ViewCompat;
import androidx.core.view.WindowInsetsCompat;
import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {

    private static final float LARGEST_TEXT = 1.3f;
    /** The first version of web views that tells the app what the phone's bars cover. */
    private static final int KNOWS_BARS = 144;

    @Override
    public void onCreate(Bundle state) {
        registerPlugin(WebPagesPlugin.class);
        registerPlugin(InformationPlugin.class);
        registerPlugin(SmsCodesPlugin.class);
        registerPlugin(AdvertisingPlugin.class);
        registerPlugin(ChangesPlugin.class);
        // The link or notification that once started the app comes again whenever the phone brings it back.
        boolean isBroughtBack = state != null || (getIntent().getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
        if (isBroughtBack) setIntent(new Intent(this, MainActivity.class));
        super.onCreate(state);
        if (getBridge() == null) return; // the phone has no web view
        // Texts grow as the customer has set the phone, as far as every page holds them.
        float size = Math.min(getResources().getConfiguration().fontScale, LARGEST_TEXT);
        getBridge().getWebView().getSettings().setTextZoom(Math.round(size * 100));
        // Older phones keep the app between their bars by themselves.
        if (Build.VERSION.SDK_INT < 30) return;
        EdgeToEdge.enable(this, SystemBarStyle.dark(Color.TRANSPARENT), SystemBarStyle.dark(Color.BLACK));
        String version = WebView.getCurrentWebViewPackage().versionName;
        if (Integer.parseInt(version.split("\\.")[0]) < KNOWS_BARS) stayBetweenBars(findViewById(android.R.id.content));
    }

    private static void stayBetweenBars(View app) {
        app.setBackgroundColor(Color.BLACK);
        int bars = WindowInsetsCompat.Type.systemBars() | WindowInsetsCompat.Type.displayCutout() | WindowInsetsCompat.Type.ime();
        ViewCompat.setOnApplyWindowInsetsListener(app, (view, insets) -> {
            Insets covered = insets.getInsets(bars);
            view.setPadding(covered.left, covered.top, covered.right, covered.bottom);
            return WindowInsetsCompat.CONSUMED;
        });
    }
}
