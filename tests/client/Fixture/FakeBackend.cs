using Newtonsoft.Json.Linq;

namespace Trailvex.Client.Tests;

/// <summary>
/// A backend that answers what the test tells it to, with a player logged in. It stands in for the game service until
/// it is disposed.
/// </summary>
public sealed class FakeBackend : IBackendTransport, IDisposable
{
    private readonly Dictionary<string, Func<BaseJsonObject?, object?>> answers = [];
    private readonly IBackendTransport real = PlayFabSettings.Transport;

    public FakeBackend()
    {
        PlayFabSettings.Transport = this;
        BackendClient.Session = new("ticket");
    }

    /// <summary>Every request that has arrived, oldest first.</summary>
    public List<BackendCall> Calls { get; } = [];

    /// <summary>While it is set, calls wait for it before they are answered.</summary>
    public Task? Hold { get; set; }

    /// <summary>How often an operation or a cloud function was asked for.</summary>
    public int CountOf(string name) => Calls.Count(call => call.Name == name);

    /// <summary>The last request's record: for a cloud function its parameter.</summary>
    public T RequestOf<T>(string name) where T : BaseJsonObject => (T)RecordOf(Calls.Last(call => call.Name == name))!;

    /// <summary>Answers from now on with this record: an operation's result, or that of a cloud function.</summary>
    public FakeBackend Answer(string name, object? result) => Answer<BaseJsonObject>(name, _ => result);

    /// <summary>The same, with an answer that depends on the request.</summary>
    public FakeBackend Answer<T>(string name, Func<T, object?> answer) where T : BaseJsonObject
    {
        answers[name] = request => answer((T)request!);
        return this;
    }

    /// <summary>Refuses from now on. A rule of a cloud function refuses in its answer, anything else before it runs.</summary>
    public FakeBackend Refuse(string name, PlayFabErrorCode code, string message = "") =>
        Answer<BaseJsonObject>(name, _ => new PlayFabError { Error = code, ErrorMessage = message });

    public Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class
    {
        Calls.Add(call);
        return Hold is { } held ? AnswerLater() : Task.FromResult(Answer());

        async Task<PlayFabResult<T>> AnswerLater()
        {
            await held;
            return Answer();
        }

        PlayFabResult<T> Answer()
        {
            if (!answers.TryGetValue(call.Name, out var answer))
                return new() { Error = new() { Error = PlayFabErrorCode.UnknownError, ErrorMessage = $"The test has no answer for {call.Path}." } };

            return answer(RecordOf(call)) switch
            {
                PlayFabError refusal => new() { Error = refusal },
                var result when call.Request is ExecuteFunctionRequest => new() { Result = new ExecuteFunctionResult { FunctionName = call.Name, FunctionResult = BodyOf(result) } as T },
                var result => new() { Result = (T)result! },
            };
        }
    }

    public void Dispose()
    {
        PlayFabSettings.Transport = real;
        BackendClient.Session = null;
    }

    private static BaseJsonObject? RecordOf(BackendCall call) =>
        call.Request is ExecuteFunctionRequest function ? function.FunctionParameter as BaseJsonObject : call.Request;

    private static JRaw BodyOf(object? result) => new(BaseJsonObject.ToJson(result as FunctionResult ?? FunctionResult.FromResult(result)));
}
