/*
 * Draws a nickname from the table's "Noun" and "Adjective" collections.
 */
namespace OskelShared.Package.Utils;

/// <summary>The words that nicknames are made of, each with the switch that speaks it.</summary>
public class NicknamesCollection : GameDataTable<SoundSwitch>
{
    public List<string> Nouns = [];
    public List<string> Adjectives = [];

    public Nickname Random()
    {
        // With Randomness.Seeded set, the seed comes from RandomUtils and not from the clock, so
        // that names can be repeated.
        var random = new Random(Randomness.Seeded is null ? unchecked((int)Time.UtcNow.ToUnixTimeMilliseconds()) : RandomUtils.NextInt());
        return new Nickname(Draw("Noun"), Draw("Adjective"));

        // A missing or empty collection throws, as it has no element to pick.
        string Draw(string name)
        {
            if (GetCollection(name) is not { Elements: { Length: > 0 } elements })
                throw new InvalidOperationException($"The nicknames '{Name}' have no words in the collection \"{name}\".");
            return elements[random.Next(elements.Length)].Key;
        }
    }
}
