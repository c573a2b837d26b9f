/*
 * Provides the asset types that the tests fill from JSON. Lamp has members of many kinds and
 * refers to other lamps, Post refers to a Lamp, and the IAmount classes stand for values whose
 * class is chosen by "$type". Tests compare members directly, so changing a default or the order
 * of Lamp's members changes their expected results.
 */
using System.Numerics;

namespace Trailvex.Engine.Tests;

// Sample asset types that cover the shapes of real content.

public interface IAmount
{
    int Count { get; }
}

public class FixedAmount : IAmount
{
    public int Value = 1;
    int IAmount.Count => Value;
}

public class SumAmount : IAmount
{
    public List<IAmount?> Parts = [];
    /// <summary>
    /// A null part counts as 0, and a sum that contains itself must not be counted, since the call
    /// would never end.
    /// </summary>
    int IAmount.Count => Parts.Sum(part => part?.Count ?? 0);
}

public class TypedAmount<T> : IAmount
{
    public T? Value;
    int IAmount.Count => Convert.ToInt32(Value);
}

[Flags]
public enum Terrain { None = 0, Road = 1, Forest = 2, Water = 4 }

public class Lamp : Asset, IAuthoredCallbacks, IAuthoredCheck
{
    /// <summary>
    /// Keeps the callbacks in the order they ran; it is not content, so it is neither read nor
    /// written.
    /// </summary>
    [NotAuthored]
    public readonly List<string> Calls = [];

    public string Label = "a lamp";
    public IAmount? Oil;
    public IAmount Wick = new FixedAmount { Value = 7 };
    public Lamp? Next;
    public List<Lamp?> Friends = [];
    public List<int> Hours = [1, 2, 3];
    public Dictionary<string, float> Prices = [];
    public Dictionary<Lamp, int> Distances = [];
    public Terrain Terrain;
    public TimeSpan Burning;
    public DateTimeOffset Since;
    public Color Color;
    public Vector2 Place;
    public (int Min, int Max) Range;
    public int? Limit;
    public AssetReference<Lamp> Spare = new("");
    public Func<int, bool>? IsBright;
    public Action? Blow;
    public BoundEvent<string>? Lit;
    public Curve Glow = Curve.Linear();

    [NotAuthored]
    public int Runtime;

    [Authored]
    private string secret = "none";

    private int unmarked = 5;

    [field: Authored]
    public bool IsLit { get; private set; }

    public string Secret => secret;
    /// <summary>
    /// Each read adds one, so only the first gives the initial 5.
    /// </summary>
    public int Unmarked => unmarked++;

    public bool Brighter(int than) => Hours.Count > than;
    /// <summary>
    /// Private on purpose for the tests: files bind it by name.
    /// </summary>
    private void Set(string label) => Label = label;

    protected override void OnEnable() => Calls.Add("enable");
    protected override void OnDisable() => Calls.Add("disable");
    protected override void OnDestroy() => Calls.Add("destroy");
    void IAuthoredCallbacks.BeforeSave() => Calls.Add("save");
    /// <summary>
    /// Shows whether Next was already filled when the callback ran.
    /// </summary>
    void IAuthoredCallbacks.AfterLoad() => Calls.Add($"load with {Next?.Label}");

    IEnumerable<string> IAuthoredCheck.Check() => Label.Length == 0 ? ["a lamp needs a label"] : [];
}

public class Post : Asset
{
    private Post(int height) => Height = height;
    private Post() : this(3) { }

    public int Height;
    public Lamp? Lamp;
}
