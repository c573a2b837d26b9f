namespace Trailvex.Server;

[ClientOperation("GetCatalogItems")]
internal sealed class GetCatalogItems : ICloudFunction<GetCatalogItemsRequest, GetCatalogItemsResult>
{
    public FrameTask<GetCatalogItemsResult> Run(Call call, GetCatalogItemsRequest request) =>
        FrameTask<GetCatalogItemsResult>.FromResult(new() { Catalog = [.. call.World.Content.All<BaseItem>().Select(item => item.ToAdminCatalogItem())] });
}
