package example.zuvi.customer;

import android.annotation.SuppressLint;
import android.content.pm.ActivityInfo;
import android.graphics.Bitmap;
import android.view.View;
import android.view.ViewGroup;
import android.webkit.ConsoleMessage;
import android.webkit.CookieManager;
import android.webkit.URLUtil;
import android.webkit.WebChromeClient;
import android.webkit.WebResourceError;
import android.webkit.WebResourceRequest;
import android.webkit.WebView;
import android.webkit.WebViewClient;
import androidx.activity.OnBackPressedCallback;
import androidx.core.view.WindowCompat;
import androidx.core.view.WindowInsetsCompat;
import androidx.core.view.WindowInsetsControllerCompat;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.util.Collections;
import java.util.HashMap;
import java.util.Map;

/** Pages of the web inside the app, each a web view of its own that lies over the app's. */
@CapacitorPlugin(name = "WebPages")
public class WebPagesPlugin extends Plugin {

    private final Map<String, WebView> pages = new HashMap<>();

    @PluginMethod
    @SuppressLint("SetJavaScriptEnabled")
    public void open(PluginCall call) {
        String id = call.getString("id");
        String url = call.getString("url", "");
        onMainThread(call, () -> {
            // Other addresses run scripts or read files.
            if (!URLUtil.isNetworkUrl(url)) throw new IllegalArgumentException("Not a page of the web");
            WebView page = new WebView(getActivity());
            page.getSettings().setJavaScriptEnabled(true);
            page.getSettings().setDomStorageEnabled(true);
            // Banks ask for their confirmation in a frame.
            CookieManager.getInstance().setAcceptThirdPartyCookies(page, true);
            page.setWebViewClient(new Listener(id, url));
            page.setWebChromeClient(new FullScreen());
            pages.put(id, page);
            parent().addView(page);
            place(page, call);
            // Players of films want to know who shows them.
            page.loadUrl(url, Collections.singletonMap("Referer", "https://" + getContext().getPackageName()));
        });
    }

    @PluginMethod
    public void move(PluginCall call) {
        onMainThread(call, () -> {
            WebView page = pages.get(call.getString("id"));
            if (page != null) place(page, call);
        });
    }

    @PluginMethod
    public void run(PluginCall call) {
        onMainThread(call, () -> {
            WebView page = pages.get(call.getString("id"));
            if (page != null) page.evaluateJavascript(call.getString("script"), null);
        });
    }

    @PluginMethod
    public void close(PluginCall call) {
        onMainThread(call, () -> {
            WebView page = pages.remove(call.getString("id"));
            if (page == null) return;
            ((FullScreen) page.getWebChromeClient()).onHideCustomView();
            parent().removeView(page);
            page.destroy();
        });
    }

    /** Films fall silent while the customer is elsewhere. */
    @Override
    protected void handleOnPause() {
        for (WebView page : pages.values()) page.onPause();
    }

    @Override
    protected void handleOnResume() {
        for (WebView page : pages.values()) page.onResume();
    }

    private ViewGroup parent() {
        return (ViewGroup) getBridge().getWebView().getParent();
    }

    /** The app counts in its own pixels. */
    private void place(WebView page, PluginCall call) {
        float density = getContext().getResources().getDisplayMetrics().density;
        ViewGroup.LayoutParams size = page.getLayoutParams();
        size.width = Math.round(call.getFloat("width", 0f) * density);
        size.height = Math.round(call.getFloat("height", 0f) * density);
        page.setLayoutParams(size);
        page.setX(call.getFloat("x", 0f) * density);
        page.setY(call.getFloat("y", 0f) * density);
        page.setVisibility(call.getBoolean("isVisible", true) ? View.VISIBLE : View.INVISIBLE);
    }

    private void onMainThread(PluginCall call, Runnable work) {
        getBridge().executeOnMainThread(() -> {
            try {
                work.run();
                call.resolve();
            } catch (RuntimeException error) {
                call.reject(error.getMessage(), error);
            }
        });
    }

    private class Listener extends WebViewClient {

        private final String id;
        private String current;

        Listener(String id, String url) {
            this.id = id;
            current = url;
        }

        /** Asked about links, scripts and every redirect, but not about forms. */
        @Override
        public boolean shouldOverrideUrlLoading(WebView view, WebResourceRequest request) {
            String url = request.getUrl().toString();
            if (request.isForMainFrame()) navigate(url);
            if (URLUtil.isNetworkUrl(url)) return false;
            return getBridge().launchIntent(request.getUrl()); // the bank's own app
        }

        @Override
        public void onPageStarted(WebView view, String url, Bitmap icon) {
            navigate(url);
        }

        @Override
        public void onPageFinished(WebView view, String url) {
            tell("finished", url);
        }

        /** Also called for pictures and scripts that the page can do without. */
        @Override
        public void onReceivedError(WebView view, WebResourceRequest request, WebResourceError error) {
            if (request.isForMainFrame()) tell("failed", request.getUrl().toString());
        }

        private void navigate(String url) {
            if (url.equals(current)) return;
            current = url;
            tell("navigation", url);
        }

        private void tell(String event, String url) {
            notifyListeners(event, new JSObject().put("id", id).put("url", url));
        }
    }

    /** Films may fill the screen, and only they turn it. Back leads out of them first. */
    private class FullScreen extends WebChromeClient {

        private View film;
        private OnBackPressedCallback back;

        @Override
        public void onShowCustomView(View view, CustomViewCallback callback) {
            film = view;
            back = new OnBackPressedCallback(true) {
                @Override
                public void handleOnBackPressed() {
                    callback.onCustomViewHidden();
                    onHideCustomView();
                }
            };
            getActivity().getOnBackPressedDispatcher().addCallback(back);
            screen().addView(film);
            bars().hide(WindowInsetsCompat.Type.systemBars());
            getActivity().setRequestedOrientation(ActivityInfo.SCREEN_ORIENTATION_SENSOR_LANDSCAPE);
        }

        @Override
        public void onHideCustomView() {
            if (film == null) return;
            screen().removeView(film);
            film = null;
            back.remove();
            bars().show(WindowInsetsCompat.Type.systemBars());
            getActivity().setRequestedOrientation(ActivityInfo.SCREEN_ORIENTATION_USER_PORTRAIT);
        }

        /** What pages write for their developers stays out of the phone's log. */
        @Override
        public boolean onConsoleMessage(ConsoleMessage message) {
            return true;
        }

        private ViewGroup screen() {
            return (ViewGroup) getActivity().getWindow().getDecorView();
        }

        private WindowInsetsControllerCompat bars() {
            return WindowCompat.getInsetsController(getActivity().getWindow(), screen());
        }
    }
}
