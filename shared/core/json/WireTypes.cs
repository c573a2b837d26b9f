namespace OskelShared.Package.Utils;

/// <summary>The plain kinds that a message may name, whatever the sender's platform calls the library they are in.</summary>
internal static class WireTypes
{
    private static readonly Dictionary<string, Type> byName = new Type[]
    {
        typeof(object), typeof(string), typeof(bool), typeof(char),
        typeof(byte), typeof(sbyte), typeof(short), typeof(ushort), typeof(int), typeof(uint), typeof(long), typeof(ulong),
        typeof(float), typeof(double), typeof(decimal),
        typeof(DateTime), typeof(DateTimeOffset), typeof(TimeSpan), typeof(Guid),
        typeof(Nullable<>), typeof(List<>), typeof(HashSet<>), typeof(Dictionary<,>), typeof(KeyValuePair<,>),
        typeof(ValueTuple<>), typeof(ValueTuple<,>), typeof(ValueTuple<,,>), typeof(ValueTuple<,,,>),
        typeof(Color),
    }.ToDictionary(type => type.FullName!);

    public static Type? Find(string fullName) => byName.GetValueOrDefault(fullName);
}
