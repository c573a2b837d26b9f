using System.Text;

namespace Trailvex.Server;

/// <summary>The rules for display names.</summary>
internal static class DisplayNames
{
    private const int Shortest = 3;
    private const int Longest = 25;

    private static readonly Lazy<string[]> unwanted = new(() =>
    {
        using var list = new StreamReader(typeof(DisplayNames).Assembly.GetManifestResourceStream("unwanted-words")!);
        return list.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
    });

    /// <summary>The normalised, case-folded form in which names must be unique.</summary>
    public static string? Fold(string? name) => name?.Normalize(NormalizationForm.FormKC).ToUpperInvariant();

    /// <summary>Validates a name and returns the form to store.</summary>
    /// <exception cref="Refusal">The name is invalid or already taken.</exception>
    public static string Check(Sql sql, string? wanted, string player)
    {
        var name = wanted?.Trim().Normalize() ?? "";
        if (name.Length is < Shortest or > Longest || name.Any(char.IsControl))
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid Input Parameters");

        var letters = string.Concat(name.Where(char.IsLetter)).ToLowerInvariant();
        if (name.AsSpan().ContainsAny('<', '>') || unwanted.Value.Any(letters.Contains))
            throw new Refusal(PlayFabErrorCode.ProfaneDisplayName, "This display name is not allowed.");
        if (sql.Count("SELECT count(*) FROM accounts WHERE folded_name = $1 AND player <> $2", Fold(name), player) > 0)
            throw new Refusal(PlayFabErrorCode.NameNotAvailable, "This display name is taken.");
        return name;
    }
}
