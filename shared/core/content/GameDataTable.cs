namespace OskelShared.Package.Core;

/// <summary>Content that holds named collections of keyed values.</summary>
public class GameDataTable<T> : GameData
{
    public Collection[] Collections = [];

    public Collection? GetCollection(string key) => Array.Find(Collections, collection => collection.Name == key);

    public Element? GetKeyPairValueFromCollection(Collection? collection, string key) =>
        collection is null ? null : Array.Find(collection.Elements, element => element.Key == key);

    /// <summary>The value of the first element with that key, whichever collection it is in.</summary>
    public T? GetKeyInAllCollections(string key)
    {
        foreach (var collection in Collections)
        {
            if (GetKeyPairValueFromCollection(collection, key) is { } element)
                return element.Value;
        }

        return default;
    }

    public class Collection
    {
        public string Name = "";
        public Element[] Elements = [];
    }

    public class Element
    {
        public string Key = "";
        public T? Value;
    }
}
