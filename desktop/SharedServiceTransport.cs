/*
 * Passes calls on to the inner transport and repeats a call once, under the other title id, when
 * the service rejects the first. Until the service has answered once, failures are replaced by a
 * connection error that names the address; after that they pass through unchanged.
 */
using OskelShared.Package.Core;
using Trailvex.Client.Host;

namespace Trailvex.Desktop;

/// <summary>The transport for <c>--service</c>: adopts the service's title id, and reports a wrong address.</summary>
sealed class SharedServiceTransport(IBackendTransport http, Uri address) : IBackendTransport
{
    private bool hasAnswered;

    public async Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class
    {
        // Read before the call, so that two parallel calls rejected under the same id both switch
        // to the same other one, instead of the second switching back.
        var title = PlayFabSettings.TitleId;
        var answer = await http.SendAsync<T>(call);
        if (answer.Error?.ErrorMessage == Titles.WrongTitle)
        {
            PlayFabSettings.TitleId = title == Titles.Production ? Titles.Development : Titles.Production;
            if (call.Request is LoginWithEmailAddressRequest login)
                login.TitleId = PlayFabSettings.TitleId;
            answer = await http.SendAsync<T>(call);
        }

        // Only errors in the service's own envelope have a status text.
        hasAnswered |= answer.Error is not { HttpStatus: null };
        // While hasAnswered is false, the answer has an error without a status text, so Error
        // isn't null here.
        return hasAnswered ? answer : new() { Error = new() { Error = PlayFabErrorCode.ConnectionError, ErrorMessage = Explain(answer.Error!) } };
    }

    private string Explain(PlayFabError error) => error.HttpCode == 403
        ? $"The service at {address.Authority} isn't known by that name. Use its IP address, or ask its host to set the name as its public address."
        : $"No game service answers at {address.Authority}. Check the address, and that the service is running.";
}
