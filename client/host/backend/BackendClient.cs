namespace Trailvex.Client.Host;

/// <summary>Holds the session and passes the calls of all backend APIs to the transport.</summary>
internal static class BackendClient
{
    /// <summary>Null when nobody is logged in.</summary>
    public static BackendSession? Session { get; set; }

    public static void Call<T>(string path, BaseJsonObject request, Action<T> onSuccess, Action<PlayFabError> onError) where T : class
    {
        // Whoever calls without a login has outlasted it: screens and controllers run on for some frames after a logout.
        var session = Session ?? throw new OperationCanceledException($"{path} needs a player who is logged in.");
        Send(new(path, request, session.Ticket), onSuccess, onError).Forget();
    }

    public static void CallWithoutLogin<T>(string path, BaseJsonObject request, Action<T> onSuccess, Action<PlayFabError> onError) where T : class =>
        Send(new(path, request, null), onSuccess, onError).Forget();

    public static void Login(string path, BaseJsonObject request, Action<LoginResult> onSuccess, Action<PlayFabError> onError) =>
        CallWithoutLogin<LoginResult>(path, request, login =>
        {
            Session = new(login.SessionTicket!);
            onSuccess(login);
        }, onError);

    public static void CallAsDeveloper<T>(string path, BaseJsonObject request, Action<T> onSuccess, Action<PlayFabError> onError) where T : class
    {
        var key = PlayFabSettings.DeveloperSecretKey ?? throw new InvalidOperationException($"{path} needs the title's secret key.");
        Send(new(path, request, null, key), onSuccess, onError).Forget();
    }

    private static async FrameTask Send<T>(BackendCall call, Action<T> onSuccess, Action<PlayFabError> onError) where T : class
    {
        var answer = await PlayFabSettings.Transport.SendAsync<T>(call);
        answer.Error?.ApiEndpoint = call.Path;
        if (answer.TrySuccess(out var result, out var error))
            onSuccess(result);
        else
            onError(error);
    }
}
