/*
 * Asks for the currency definitions without any filter or paging field.
 */
namespace OskelShared.Package.Core;

public class ListVirtualCurrencyTypesRequest : BaseJsonObject;
