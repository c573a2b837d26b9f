namespace Trailvex.Desktop;

/// <summary>What can be said on the command line.</summary>
sealed record StartOptions(string DataFolder, bool UseOpenGl)
{
    public static StartOptions Read(string[] arguments)
    {
        var data = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Trailvex");
        var useOpenGl = true;
        for (var i = 0; i < arguments.Length; i++)
            switch (arguments[i])
            {
                case "--data" when i + 1 < arguments.Length:
                    data = Path.GetFullPath(arguments[++i]);
                    break;
                case "--cpu":
                    useOpenGl = false;
                    break;
                default:
                    Console.Error.WriteLine($"Unknown argument {arguments[i]}. Known are: --data FOLDER, --cpu.");
                    Environment.Exit(2);
                    break;
            }
        return new StartOptions(data, useOpenGl);
    }
}
