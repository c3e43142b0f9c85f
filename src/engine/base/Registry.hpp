#pragma once

#include "engine/base/Event.hpp"

#include <map>
#include <stdexcept>

namespace engine {

// What others bring for as long as they live, such as an event's panels, states or sounds. An entry is there
// until its bringer drops the value that Add returned, so nothing is used after its owner has gone:
//     _subscriptions += _players.Add(typeid(TicketReward), _ticketsPlayer);
template <class Key, class Value>
class Registry {
public:
    // A key can be taken once: a second one raises std::invalid_argument.
    Subscription Add(Key key, Value value) {
        auto entry = std::make_shared<Entry>(std::move(value));
        if (!_entries->Map.try_emplace(std::move(key), entry).second)
            throw std::invalid_argument("registered already");
        return Subscription(_entries, std::move(entry));
    }
    // For what belongs to the registry's own side and stays.
    void Keep(Key key, Value value) {
        _entries->Map.insert_or_assign(std::move(key), std::make_shared<Entry>(std::move(value)));
    }
    // Before its bringer does.
    void Remove(const Key& key) { _entries->Map.erase(key); }

    bool Contains(const Key& key) const { return _entries->Map.contains(key); }
    // None when nobody brought it.
    Value* Find(const Key& key) const {
        const auto place = _entries->Map.find(key);
        return place == _entries->Map.end() ? nullptr : &place->second->What;
    }
    // As they are now, by their keys: an entry may go while they are walked.
    std::vector<std::pair<Key, Value>> All() const {
        std::vector<std::pair<Key, Value>> all;
        all.reserve(_entries->Map.size());
        for (const auto& [key, entry] : _entries->Map)
            all.emplace_back(key, entry->What);
        return all;
    }

private:
    struct Entry final : Connection {
        explicit Entry(Value value) : What(std::move(value)) {}
        Value What;
    };
    struct Entries final : IConnections {
        std::map<Key, std::shared_ptr<Entry>> Map;
        void Remove(const Connection* connection) override {
            std::erase_if(Map, [connection](const auto& place) { return place.second.get() == connection; });
        }
    };

    std::shared_ptr<Entries> _entries = std::make_shared<Entries>();
};

}
