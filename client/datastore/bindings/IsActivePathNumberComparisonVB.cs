using System.Numerics;

namespace Trailvex.Client.Datastore;

/// <summary>Shows its object while a stored number passes a comparison; a missing number is 0.</summary>
public abstract class IsActivePathNumberComparisonVB<T> : DataStoreViewBinding where T : struct, INumber<T>
{
    public string Path = "";

    /// <summary>The stored number stands on the left, <see cref="Value"/> on the right.</summary>
    public ComparisonType Comparison;

    public T Value;

    public enum ComparisonType
    {
        EqualTo = 0,
        NotEqualTo = 1,
        GreaterThan = 2,
        GreaterThanOrEqualTo = 3,
        LessThan = 4,
        LessThanOrEqualTo = 5,
    }

    protected override void Start()
    {
        if (Follow<T>(Path, Apply, init: false))
            Apply(Store.Get<T>(Path));
    }

    private void Apply(T stored) => SceneObject.SetActive(NumberComparison.Compare(stored, (int)Comparison, Value) == true);
}
