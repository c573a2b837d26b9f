using System.Reflection;
using System.Runtime.Loader;

namespace Trailvex.Game.Tests;

/// <summary>Loads the game once more, with everything that a program has only once.</summary>
internal sealed class SecondProgram() : AssemblyLoadContext("second program")
{
    private static readonly string[] own = ["Trailvex", "OskelShared"];

    /// <summary>A phone of that program. Its type is another one than here, so it is called by the names of its members.</summary>
    public dynamic StartPhone(params object[] arguments) =>
        Activator.CreateInstance(LoadFromAssemblyName(typeof(GamePhone).Assembly.GetName()).GetType(typeof(GamePhone).FullName!)!, arguments)!;

    protected override Assembly? Load(AssemblyName assemblyName) =>
        own.Contains(assemblyName.Name!.Split('.')[0]) ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, assemblyName.Name + ".dll")) : null;
}
