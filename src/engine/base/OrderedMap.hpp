/*
 * Entries lie in a vector in the order of their first insertion, and a hash map leads from each
 * key to its index there. Single entries can't be erased, so an index holds until clear empties
 * both.
 */
#pragma once

#include <unordered_map>
#include <utility>
#include <vector>

namespace engine {

// A map that keeps the order in which its keys first came, for tables and chains where the first match wins.
template <class Key, class Value>
class OrderedMap {
public:
    using key_type = Key;
    using mapped_type = Value;
    using value_type = std::pair<Key, Value>;

    Value& operator[](const Key& key) {
        // The size before the append is the new entry's index: with two entries, a third key gets
        // 2. The returned reference lasts only until another new key makes the vector grow.
        const auto [place, isNew] = _places.try_emplace(key, _entries.size());
        if (isNew)
            _entries.emplace_back(key, Value{});
        return _entries[place->second].second;
    }
    Value* Find(const Key& key) {
        const auto place = _places.find(key);
        return place == _places.end() ? nullptr : &_entries[place->second].second;
    }
    const Value* Find(const Key& key) const { return const_cast<OrderedMap*>(this)->Find(key); }
    bool contains(const Key& key) const { return _places.contains(key); }

    auto begin() { return _entries.begin(); }
    auto end() { return _entries.end(); }
    auto begin() const { return _entries.begin(); }
    auto end() const { return _entries.end(); }
    std::size_t size() const { return _entries.size(); }
    bool empty() const { return _entries.empty(); }
    void clear() {
        _entries.clear();
        _places.clear();
    }
    // Order counts: the same pairs inserted in another order compare unequal.
    bool operator==(const OrderedMap& other) const { return _entries == other._entries; }

private:
    std::vector<value_type> _entries;
    std::unordered_map<Key, std::size_t> _places;
};

}
