namespace Trailvex.Client.Datastore;

/// <summary>Shows its object while a stored value is, or is not, equal to the configured one or empty.</summary>
public abstract class IsActivePathValueComparisonVB<T> : DataStoreViewBinding where T : class
{
    public string Path = "";
    public ComparisonType Comparison;
    public T? Value;

    public enum ComparisonType
    {
        EqualTo = 0,
        NotEqualTo = 1,
        NullOrEmpty = 2,
        NotNullOrEmpty = 3,
    }

    /// <summary>The comparisons that make sense for this kind of value.</summary>
    public abstract IReadOnlyList<ComparisonType> PermittedComparisonTypes { get; }

    /// <summary>Whether the present comparison looks at <see cref="Value"/>.</summary>
    public virtual bool RequireValueInput => true;

    protected abstract bool IsValueEmpty(T? value);

    protected override void Start() => Follow<T?>(Path, Apply, init: true);

    private void Apply(T? stored) => SceneObject.SetActive(Comparison switch
    {
        ComparisonType.EqualTo => stored != null && stored.Equals(Value),
        ComparisonType.NotEqualTo => stored == null || !stored.Equals(Value),
        ComparisonType.NullOrEmpty => IsValueEmpty(stored),
        ComparisonType.NotNullOrEmpty => !IsValueEmpty(stored),
        _ => false,
    });
}
