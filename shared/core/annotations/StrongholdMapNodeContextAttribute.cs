/*
 * Fixes ContextType to IMapStrongholdNodeContext, so marked content is evaluated against it.
 */
namespace OskelShared.Package.Core;

public class StrongholdMapNodeContextAttribute() : ContextAttribute(typeof(IMapStrongholdNodeContext));
