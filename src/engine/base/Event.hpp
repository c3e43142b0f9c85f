#pragma once

#include "engine/base/Creation.hpp"
#include "engine/base/Lifetime.hpp"

#include <functional>
#include <memory>
#include <vector>

namespace engine {

// One handler's place in an event's list.
struct Connection {
    virtual ~Connection() = default;
    // Whose memory the handler uses, when its Subscriptions know it. Only read while the handler is listed.
    Lifetime* Subscriber = nullptr;
    bool IsRemoved = false;
};

// Where connections are listed.
struct IConnections {
    virtual ~IConnections() = default;
    virtual void Remove(const Connection* connection) = 0;
};

// The list is replaced, never changed, while somebody walks it: an event that is being raised keeps calling
// the handlers that it had at that moment.
struct ConnectionList final : IConnections {
    std::shared_ptr<std::vector<std::shared_ptr<Connection>>> Connections;

    void Add(std::shared_ptr<Connection> connection);
    void Remove(const Connection* connection) override;
    void Clear();

private:
    void MakeWritable();
};

// Ends its subscription, or its entry in a Registry, when it goes.
class [[nodiscard]] Subscription {
public:
    Subscription() = default;
    Subscription(std::weak_ptr<IConnections> list, std::shared_ptr<Connection> connection);
    Subscription(Subscription&& other) noexcept = default;
    Subscription& operator=(Subscription&& other) noexcept;
    ~Subscription();

    void End();

private:
    friend class Subscriptions;
    std::weak_ptr<IConnections> _list;
    std::shared_ptr<Connection> _connection;
};

// The subscriptions of one object: a member, so that they end with it. While an event is raised, it keeps the
// memory of those who subscribed this way.
class Subscriptions {
public:
    Subscriptions();
    Subscriptions(const Subscriptions&) = delete;
    Subscriptions& operator=(const Subscriptions&) = delete;
    ~Subscriptions();

    void operator+=(Subscription subscription);
    void Clear();
    bool IsEmpty() const { return _subscriptions.empty(); }

private:
    Lifetime* _owner = nullptr;
    std::vector<Subscription> _subscriptions;
};

// Keeps every subscriber's memory for as long as an event is raised.
class RaisedSnapshot {
public:
    explicit RaisedSnapshot(const ConnectionList& list);
    auto begin() const { return _connections->begin(); }
    auto end() const { return _connections->end(); }
    // A handler that was removed since the event was raised is still called, but only when its memory is
    // known to be there and its subscriber was not destroyed.
    static bool IsCallable(const Connection& connection) {
        if (connection.Subscriber)
            return !connection.Subscriber->IsGone();
        return !connection.IsRemoved;
    }

private:
    std::shared_ptr<const std::vector<std::shared_ptr<Connection>>> _connections;
    std::vector<LifetimeUse> _subscribers;
};

// Calls its handlers in the order in which they subscribed. A handler that raises an error ends the call, and
// the error reaches whoever raised the event.
template <class... Args>
class Event {
public:
    using Handler = std::function<void(Args...)>;

    Event() = default;
    Event(const Event&) = delete;
    Event& operator=(const Event&) = delete;

    Subscription Subscribe(Handler handler) {
        if (!_list)
            _list = std::make_shared<ConnectionList>();
        auto connection = std::make_shared<HandlerConnection>();
        connection->Call = std::move(handler);
        _list->Add(connection);
        return Subscription(_list, std::move(connection));
    }

    void Raise(Args... args) const {
        if (!HasSubscribers())
            return;
        const RaisedSnapshot snapshot(*_list);
        for (const auto& connection : snapshot)
            if (RaisedSnapshot::IsCallable(*connection))
                static_cast<const HandlerConnection&>(*connection).Call(args...);
    }

    bool HasSubscribers() const { return _list && _list->Connections && !_list->Connections->empty(); }

    void Clear() {
        if (_list)
            _list->Clear();
    }

private:
    struct HandlerConnection final : Connection {
        Handler Call;
    };

    std::shared_ptr<ConnectionList> _list;
};

}
