/*
 * Keeps the handler lists behind events and ends entries in them. A list's vector is copied before
 * a change whenever a RaisedSnapshot shares it, so a walk in progress is undisturbed. A
 * Subscription holds its list weakly, so it can end after the list has gone.
 */
#include "engine/base/Event.hpp"

#include <algorithm>

namespace engine {

// While one raise is running the count is 2, so the first change copies the vector; the next finds
// a count of 1 and changes that copy in place.
void ConnectionList::MakeWritable() {
    if (!Connections)
        Connections = std::make_shared<std::vector<std::shared_ptr<Connection>>>();
    else if (Connections.use_count() > 1)
        Connections = std::make_shared<std::vector<std::shared_ptr<Connection>>>(*Connections);
}

void ConnectionList::Add(std::shared_ptr<Connection> connection) {
    MakeWritable();
    Connections->push_back(std::move(connection));
}

void ConnectionList::Remove(const Connection* connection) {
    MakeWritable();
    const auto place = std::ranges::find(*Connections, connection, &std::shared_ptr<Connection>::get);
    if (place != Connections->end())
        Connections->erase(place);
}

void ConnectionList::Clear() {
    if (!Connections)
        return;
    // Snapshots and Subscriptions may still hold these connections; the flag makes a later End
    // return without looking for its list.
    for (const auto& connection : *Connections)
        connection->IsRemoved = true;
    Connections = nullptr;
}

Subscription::Subscription(std::weak_ptr<IConnections> list, std::shared_ptr<Connection> connection)
    : _list(std::move(list)),
      _connection(std::move(connection)) {}

Subscription& Subscription::operator=(Subscription&& other) noexcept {
    if (this != &other) {
        End();
        _list = std::move(other._list);
        _connection = std::move(other._connection);
    }
    return *this;
}

Subscription::~Subscription() { End(); }

void Subscription::End() {
    // Emptied first, so that an End reached again from Remove finds nothing to do, while the local
    // keeps the connection alive until Remove returns.
    const auto connection = std::exchange(_connection, nullptr);
    if (!connection || connection->IsRemoved)
        return;
    connection->IsRemoved = true;
    if (const auto list = _list.lock())
        list->Remove(connection.get());
}

Subscriptions::Subscriptions() {
    // Without a creation around this address the owner stays null, and IsCallable then goes by
    // IsRemoved alone.
    if (const Creation* creation = Creation::Around(this))
        _owner = creation->OfLifetime;
}

Subscriptions::~Subscriptions() { Clear(); }

void Subscriptions::operator+=(Subscription subscription) {
    if (subscription._connection)
        subscription._connection->Subscriber = _owner;
    _subscriptions.push_back(std::move(subscription));
}

void Subscriptions::Clear() {
    // In the order in which they came; a handler's own destructor may reach back to this list.
    for (auto subscriptions = std::exchange(_subscriptions, {}); auto& subscription : subscriptions)
        subscription.End();
}

// The list must have its vector, as it is used unchecked; Raise makes sure through HasSubscribers.
RaisedSnapshot::RaisedSnapshot(const ConnectionList& list) : _connections(list.Connections) {
    _subscribers.reserve(_connections->size());
    for (const auto& connection : *_connections)
        if (connection->Subscriber)
            _subscribers.emplace_back(connection->Subscriber);
}

}
