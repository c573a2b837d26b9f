namespace Trailvex.Engine;

/// <summary>Records the URLs and folders that it is asked to open.</summary>
internal sealed class TestApp(string folder, List<string> opened) : HostApp(folder, Path.Combine(folder, "cache"))
{
    protected override bool TryOpen(string address)
    {
        opened.Add(address);
        return true;
    }
}
