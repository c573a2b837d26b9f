/*
 * Loads svg and png files as sprites; Sprite.FromBytes tells them apart by content.
 */
namespace Trailvex.Engine;

internal sealed class SpriteImporter : AssetImporter
{
    public override IReadOnlyList<string> Endings => [".svg", ".png"];
    public override Type AssetType => typeof(Sprite);
    public override Asset Import(string path) => Sprite.FromBytes(File.ReadAllBytes(path));
}
