namespace OskelShared.Package.Rules;

/// <summary>A table by gear level: the row of the highest level that the skill's gear has reached.</summary>
[VantleDropdownPath("Gear", "Value Based On Current Gear Level")]
public sealed class ValueBasedOnGearLevel : ComputedValue, IProvidedIn<SkillContext>, IProvidedIn<ISkillEffectContext>
{
    /// <summary>In any order; of rows for the same level the first counts.</summary>
    public List<Entry> Entries = [];

    /// <summary>For levels below all rows, and for rows without a value.</summary>
    [SkillContext, DynamicValueType] public IValue? DefaultValue = NullValue.Instance;

    public ValueBasedOnGearLevel() { }

    public ValueBasedOnGearLevel(List<Entry> entries, IValue? defaultValue)
    {
        Entries = entries;
        DefaultValue = defaultValue;
    }

    public override string DescribeValue => "[Value based on player gear level]";

    protected internal override IValue? Provide<C>(C context)
    {
        if (ContextOwners.SkillOf(context) is not { SkillGearContext: { } gear } skill)
            return NullValue.Instance;

        Entry? best = null;
        foreach (var entry in Entries)
            if (entry.Level <= gear.Level && (best == null || entry.Level > best.Level))
                best = entry;
        return (best?.Value ?? DefaultValue).ProvideIn(skill);
    }

    public sealed class Entry
    {
        public int Level;
        [SkillContext, DynamicValueType] public IValue? Value;

        public Entry() { }

        public Entry(int level, IValue? value)
        {
            Level = level;
            Value = value;
        }
    }
}
