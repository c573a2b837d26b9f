/*
 * Holds the endpoint name that derived attributes, such as CloudFunctionAttribute, pass in.
 */
namespace Trailvex.Server;

public abstract class EndpointAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
