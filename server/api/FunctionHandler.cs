namespace Trailvex.Server;

/// <summary>Serves the calls of <c>/function/{name}</c> for one declared function. The service finds every subclass by itself.</summary>
internal abstract class FunctionHandler(CloudFunction declaration)
{
    public string Name => declaration.Name;
}
