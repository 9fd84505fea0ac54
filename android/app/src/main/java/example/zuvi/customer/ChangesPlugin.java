package example.zuvi.customer;

import android.util.Base64;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import com.getcapacitor.plugin.util.CapacitorHttpUrlConnection;
import com.getcapacitor.plugin.util.HttpRequestHandler;
import java.io.IOException;
import java.io.OutputStream;
import java.net.HttpURLConnection;
import java.net.URL;
import java.util.concurrent.ExecutorService;
import java.util.concurrent.Executors;
import org.json.JSONException;

/**
 * Sends what changes something at the backend. If a connection breaks while the answer is awaited, Android sends the same
 * request again by itself, an order or a payment too, unless its body went out as it came and was not kept.
 */
@CapacitorPlugin(name = "Changes")
public class ChangesPlugin extends Plugin {

    private final ExecutorService threads = Executors.newCachedThreadPool();

    @PluginMethod
    public void send(PluginCall call) {
        threads.execute(() -> {
            try {
                call.resolve(transfer(call));
            } catch (Exception error) {
                call.reject(error.getMessage(), error.getClass().getSimpleName(), error);
            }
        });
    }

    @Override
    protected void handleOnDestroy() {
        threads.shutdown();
    }

    private static JSObject transfer(PluginCall call) throws IOException, JSONException {
        byte[] body = Base64.decode(call.getString("body", ""), Base64.DEFAULT);
        HttpURLConnection connection = (HttpURLConnection) new URL(call.getString("url")).openConnection();
        try {
            CapacitorHttpUrlConnection request = new CapacitorHttpUrlConnection(connection);
            request.setRequestMethod(call.getString("method"));
            request.setRequestHeaders(call.getObject("headers"));
            request.setConnectTimeout(call.getInt("timeoutMs"));
            request.setReadTimeout(call.getInt("timeoutMs"));
            // Also without a body, or the phone would feel free to repeat the request.
            request.setDoOutput(true);
            connection.setFixedLengthStreamingMode(body.length);
            try (OutputStream out = connection.getOutputStream()) {
                out.write(body);
            }
            return HttpRequestHandler.buildResponse(request);
        } finally {
            connection.disconnect();
        }
    }
}
