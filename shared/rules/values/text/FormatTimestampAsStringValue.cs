/*
 * Turns a date or a count of seconds into text by a .NET date pattern. At evaluation, Provide and
 * ProvideAsync pass the value to the instance overload of CreateFormattedString, which settles the
 * instant and leaves the formatting to the static overload. For authoring, Check and
 * ValidateDateTimeFormatString try the pattern through that same static overload and leave a
 * sample in FormattedOutputExample.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>An instant written with a date pattern, in UTC.</summary>
[VantleDropdownPath("Date & Time", "Format DateTime Timestamp")]
public sealed class FormatTimestampAsStringValue : ComputedValue, IProvidedInPersistence<StringValue>, IAuthoredCheck
{
    private const string formatDocumentation = "https://learn.microsoft.com/dotnet/standard/base-types/custom-date-and-time-format-strings";

    /// <summary>A date, or a number of seconds since 1970.</summary>
    [DynamicContext, NumericValue, DateTimeUtcValue]
    public IValue? Value;

    public string? Format = "MMMM d, yyyy hh:mm";

    public FormatTimestampAsStringValue() { }

    public FormatTimestampAsStringValue(string? format, IValue? value)
    {
        Format = format;
        Value = value;
    }

    /// <summary>The present time in this format, for the content editor.</summary>
    [JsonIgnore]
    public string? FormattedOutputExample { get; private set; }

    public override string DescribeValue => $"Format('{Value?.DescribeValue ?? "undefined"}', '{Format}')";

    /// <summary>
    /// Also refreshes FormattedOutputExample, since validation writes it on each run. The problem
    /// text is set whenever validation returns false, so the null-forgiving mark holds.
    /// </summary>
    public IEnumerable<string> Check()
    {
        string? problem = null;
        var kind = MessageKind.None;
        return ValidateDateTimeFormatString(Format, ref problem, ref kind) ? [] : [problem!];
    }

    /// <summary>Null when the pattern is invalid.</summary>
    public static string? CreateFormattedString(DateTimeOffset instant, string format)
    {
        try
        {
            // Without a format provider the current culture applies, so month names follow the
            // culture of the running thread.
            return instant.ToString(format);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    public IValue CreateFormattedString(INumericValue? numericValue)
    {
        if (numericValue == null)
            return NullValue.Instance;

        // A date is used as it is; other numbers are read as Unix seconds. With the default
        // pattern and an English culture, 86400 gives "January 2, 1970 12:00".
        var instant = numericValue is DateTimeUtcValue date ? date.Value : DateTimeOffset.FromUnixTimeSeconds(numericValue.AsLong());
        return CreateFormattedString(instant, Format!) is { } text ? new StringValue(text) : NullValue.Instance;
    }

    /// <summary>Tries the pattern on the present time; run when the format is edited.</summary>
    public bool ValidateDateTimeFormatString(string? format, ref string? errorMessage, ref MessageKind errorType)
    {
        // A null format passes as valid and only leaves a marker as the sample.
        FormattedOutputExample = format == null ? "<Missing Format>" : CreateFormattedString(Time.UtcNow, format);
        if (FormattedOutputExample != null)
            return true;

        FormattedOutputExample = "<Invalid Formatting String>";
        errorMessage = $"The provided formatting string is invalid. See {formatDocumentation} for information about datetime formatting strings.";
        errorType = MessageKind.Error;
        return false;
    }

    /// <summary>
    /// A missing or empty format gives NullValue before Value is evaluated, so on this path Format
    /// is not null when it is used. A non-numeric value becomes null in the cast and ends as
    /// NullValue too.
    /// </summary>
    protected internal override IValue Provide<C>(C context) =>
        string.IsNullOrEmpty(Format) ? NullValue.Instance : CreateFormattedString(Value.ProvideIn(context) as INumericValue);

    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) =>
        string.IsNullOrEmpty(Format) ? NullValue.Instance : CreateFormattedString(await Value.ProvideInAsync(context) as INumericValue);
}
