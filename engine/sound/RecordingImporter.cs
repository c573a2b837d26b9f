/*
 * Maps .ogg paths to Recording assets; importing only stores the path, so decoding waits until
 * needed.
 */
namespace Trailvex.Engine;

internal sealed class RecordingImporter : AssetImporter
{
    public override IReadOnlyList<string> Endings => [".ogg"];
    public override Type AssetType => typeof(Recording);
    public override Asset Import(string path) => new Recording(path);
}
