using System.Numerics;

namespace Trailvex.Client.Datastore;

/// <summary>The six ways in which bindings and conditions compare a stored number with an authored one.</summary>
internal static class NumberComparison
{
    /// <param name="comparison">The value of one of the comparison enums, which share their numbering; an unknown one returns null.</param>
    public static bool? Compare<T>(T stored, int comparison, T authored) where T : struct, INumber<T> => comparison switch
    {
        0 => stored == authored,
        1 => stored != authored,
        2 => stored > authored,
        3 => stored >= authored,
        4 => stored < authored,
        5 => stored <= authored,
        _ => null,
    };
}
