namespace OskelShared.Package.Rules;

/// <summary>A trigger or condition that can tell something about what it belongs to.</summary>
public interface IVantleMetadataProvider<Tctx, Tmetadata>
{
    void GatherMetadata(Tctx context, Tmetadata metadata);
}
