/*
 * Returns the whole catalog by converting each BaseItem in the world's content to its catalog
 * form, without reading the request.
 */
namespace Trailvex.Server;

internal sealed class GetCatalogItems() : PlayerFunction<GetCatalogItemsRequest, GetCatalogItemsResult>("GetCatalogItems")
{
    public override FrameTask<GetCatalogItemsResult> Run(Call call, GetCatalogItemsRequest request) =>
        FrameTask<GetCatalogItemsResult>.FromResult(new() { Catalog = [.. call.World.Content.All<BaseItem>().Select(item => item.ToAdminCatalogItem())] });
}
