/*
 * Builds a text by replacing each entry's Name in Template with the text of that entry's Value.
 * The braces are part of the name throughout: Placeholders returns the whole regex match, and the
 * entries store it. On editing, ValidateTemplateReplacements brings Replacements in line with the
 * template, and Check names the placeholders that still lack a value.
 */
using System.Text.RegularExpressions;

namespace OskelShared.Package.Rules;

/// <summary>A template whose placeholders, such as {distance}, are filled with the texts of other values.</summary>
[VantleDropdownPath("Strings", "Interpolated String")]
public sealed partial class InterpolatedStringValue : ComputedText, IAuthoredCheck
{
    public string? Template;

    [DynamicContext] public List<InterpolationEntry> Replacements = [];

    public override string DescribeValue => Template ?? "";

    private List<string> Placeholders => [.. InterpolationNamesRegex().Matches(Template ?? "").Select(match => match.Value)];

    public IEnumerable<string> Check() => Placeholders.Where(name => !Replacements.Exists(entry => entry.Name == name && entry.Value != null))
        .Select(name => $"Nothing is given for {name} in \"{Template}\".");

    /// <summary>Syncs the entries with the template's placeholders; run when the template is edited.</summary>
    public bool ValidateTemplateReplacements()
    {
        Template ??= "";
        var names = Placeholders;
        List<InterpolationEntry> kept = [.. Replacements.Where(entry => names.Contains(entry.Name))];
        // Kept entries retain their values and come first. Changing "{a} {b}" to "{b} {c}" drops
        // {a}, keeps {b} and appends {c} without a value.
        Replacements = [.. kept, .. names.Where(name => !kept.Exists(entry => entry.Name == name)).Select(name => new InterpolationEntry { Name = name })];
        return true;
    }

    protected internal override IValue Provide<C>(C context)
    {
        var text = Template;
        // Entries are applied in list order to the same text, so a text filled in early is itself
        // searched for the names of later entries.
        foreach (var entry in Replacements)
            text = Fill(text, entry, entry.Value.ProvideIn(context));
        return new StringValue(text);
    }

    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context)
    {
        var text = Template;
        foreach (var entry in Replacements)
            text = Fill(text, entry, await entry.Value.ProvideInAsync(context));
        return new StringValue(text);
    }

    /// <summary>
    /// A value that is not text shows as the word null.
    /// </summary>
    private static string Fill(string? text, InterpolationEntry entry, IValue? value) =>
        text!.Replace(entry.Name, (value as ITextValue)?.AsString() ?? "null", StringComparison.Ordinal);

    /// <summary>
    /// A name consists of word characters and hyphens, so {a b} is not a placeholder.
    /// </summary>
    [GeneratedRegex(@"{([\w-]+)}")]
    private static partial Regex InterpolationNamesRegex();
}
