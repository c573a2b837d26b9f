/*
 * Turns each .ttf or .otf file into a new Font asset when imported.
 */
namespace Trailvex.Engine;

internal sealed class FontImporter : AssetImporter
{
    public override IReadOnlyList<string> Endings => [".ttf", ".otf"];
    public override Type AssetType => typeof(Font);
    public override Asset Import(string path) => Font.FromFile(path);
}
