/*
 * Holds a call's value or its error; HasError goes by the message text alone, so a null or empty
 * ErrorMessage counts as no error.
 */
namespace Trailvex.Client.Host;

/// <summary>A result or an error message.</summary>
public class KelvadiResult<T>
{
    public KelvadiResult(T? result, string? errorMessage)
    {
        Result = result;
        ErrorMessage = errorMessage;
    }

    public KelvadiResult(T? result, PlayFabError? error) : this(result, error?.ErrorMessage) => Error = error;

    public T? Result { get; }
    public string? ErrorMessage { get; }
    public PlayFabError? Error { get; }
    public bool HasError => !string.IsNullOrEmpty(ErrorMessage);
}
