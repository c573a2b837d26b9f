namespace Trailvex.Engine;

/// <summary>A stand-in for an object of a native plugin, called by method name.</summary>
public class NativeObject(string className)
{
    public string ClassName { get; } = className;
    public T? Call<T>(string method, params object?[] args) => throw new NotImplementedException();
    public static T? CallStatic<T>(string className, string method, params object?[] args) => throw new NotImplementedException();
}
