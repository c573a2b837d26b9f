namespace OskelShared.Package.Rules;

/// <summary>A trigger or condition that contributes metadata about its owner, such as a skill.</summary>
public interface IVantleMetadataProvider<Tctx, Tmetadata>
{
    void GatherMetadata(Tctx context, Tmetadata metadata);
}
