/*
 * Compares strings by content; a path without a value reads as null and matches only a null
 * comparisonValue.
 */
namespace Trailvex.Client.Datastore;

public class StringCondition : DataStoreCondition
{
    public string? comparisonValue;

    public override bool Evaluate() => DataStore.Get<string>(path) == comparisonValue;
}
