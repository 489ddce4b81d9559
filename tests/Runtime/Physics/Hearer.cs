namespace Brivo.Tests.Runtime;

/// <summary>Writes down every touch that it is told of.</summary>
internal sealed class Hearer : Component
{
    public readonly List<string> Told = [];
    public readonly List<Contact> Contacts = [];

    public int Count(string what) => Told.Count(told => told == what);

    protected internal override void OnContactBegin(in Contact contact)
    {
        Told.Add("begin");
        Contacts.Add(contact);
    }

    protected internal override void OnContactStay(in Contact contact) => Told.Add("stay");

    protected internal override void OnContactEnd(in Contact contact) => Told.Add("end");

    protected internal override void OnTriggerBegin(Collider other) => Told.Add("enter");

    protected internal override void OnTriggerStay(Collider other) => Told.Add("inside");

    protected internal override void OnTriggerEnd(Collider other) => Told.Add("leave");
}
