/*
 * Holds two words whose attributes ask for 1 to 64 characters each. The constructors and setters
 * check nothing; the limits count when a validator reads the attributes.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Utils;

/// <summary>A player's two-word nickname.</summary>
public class Nickname : BaseJsonObject
{
    private const int LongestWord = 64;
    private const string Invalid = "Invalid nickname specified.";

    /// <summary>
    /// One shared instance, so a change to its words shows wherever it is used.
    /// </summary>
    public static readonly Nickname Default = new("None", "None");

    public Nickname()
    {
    }

    public Nickname(string noun, string adjective)
    {
        Noun = noun;
        Adjective = adjective;
    }

    [Required(ErrorMessage = Invalid), MinLength(1, ErrorMessage = Invalid), MaxLength(LongestWord, ErrorMessage = Invalid)]
    public string? Noun { get; set; }

    [Required(ErrorMessage = Invalid), MinLength(1, ErrorMessage = Invalid), MaxLength(LongestWord, ErrorMessage = Invalid)]
    public string? Adjective { get; set; }
}
