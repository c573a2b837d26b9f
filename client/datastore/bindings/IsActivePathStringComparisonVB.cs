/*
 * Supplies the string rules for the value comparison, where null and empty count as the same and
 * the whole enum is permitted.
 */
namespace Trailvex.Client.Datastore;

/// <inheritdoc/>
public class IsActivePathStringComparisonVB : IsActivePathValueComparisonVB<string>
{
    public IsActivePathStringComparisonVB() => Value = "";

    public override IReadOnlyList<ComparisonType> PermittedComparisonTypes => Enum.GetValues<ComparisonType>();

    /// <summary>
    /// The two emptiness tests look only at the stored string, so Value is ignored for them.
    /// </summary>
    public override bool RequireValueInput => Comparison is not (ComparisonType.NullOrEmpty or ComparisonType.NotNullOrEmpty);

    protected override bool IsValueEmpty(string? value) => string.IsNullOrEmpty(value);
}
