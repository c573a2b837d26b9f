namespace Trailvex.Client.UI;

/// <summary>What the player reads about one result of validating a field.</summary>
public record ValidationText<TResult>(TResult Result, string Message) where TResult : struct, Enum;

public static class ValidationText
{
    private const string Unknown = "Unknown Error";

    /// <summary>"Unknown Error" when the table is null, and, with a warning in the log, when it lacks the result.</summary>
    public static string MessageFor<TResult>(this IEnumerable<ValidationText<TResult>>? texts, TResult result, ILog log) where TResult : struct, Enum
    {
        if (texts == null)
            return Unknown;
        if (texts.FirstOrDefault(text => text.Result.Equals(result)) is { } known)
            return known.Message;
        log.Warn($"There is no text for {result}.");
        return Unknown;
    }
}
