namespace Trailvex.Engine;

/// <summary>Keeps a list of what it should open.</summary>
internal sealed class TestApp(string folder, List<string> opened) : HostApp(folder, Path.Combine(folder, "cache"))
{
    protected override bool TryOpen(string address)
    {
        opened.Add(address);
        return true;
    }
}
