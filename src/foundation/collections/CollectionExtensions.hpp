#pragma once

#include "engine/math/Vector.hpp"
#include "foundation/math/RandomExtensions.hpp"

#include <algorithm>
#include <functional>
#include <ranges>

namespace Foundation {

// What the game's features do with lists and the standard library doesn't. A pick from an empty list gives an
// empty value.
struct CollectionExtensions {
    // Of any collection, a map included.
    template <std::ranges::sized_range Collection>
    static std::ranges::range_value_t<Collection> GetRandom(const Collection& collection) {
        int index = 0;
        return GetRandom(collection, index);
    }
    // Also says which one it was.
    template <std::ranges::sized_range Collection>
    static std::ranges::range_value_t<Collection> GetRandom(const Collection& collection, int& index) {
        index = 0;
        if (std::ranges::empty(collection))
            return {};
        index = RandomExtensions::GetRandom(0, int(std::ranges::size(collection)));
        return *std::next(std::ranges::begin(collection), index);
    }
    // Takes the pick out of the list.
    template <class T>
    static T ExtractRandom(std::vector<T>& list) {
        if (list.empty())
            return {};
        const auto place = list.begin() + RandomExtensions::GetRandom(0, int(list.size()));
        T picked = std::move(*place);
        list.erase(place);
        return picked;
    }
    // Draws without putting back; when the list has run out, the rest of the result is empty values.
    template <class T>
    static std::vector<T> GetRandomUnique(std::vector<T> list, int count) {
        if (count < 0)
            throw std::invalid_argument("A list can't have " + std::to_string(count) + " elements");
        std::vector<T> picked(static_cast<std::size_t>(count));
        for (T& element : picked)
            element = ExtractRandom(list);
        return picked;
    }
    // Swaps each element with any of the whole list, so some orders are a little likelier than others. The
    // game's odds were set with this shuffle: no other may take its place.
    template <std::ranges::random_access_range List>
    static void Shuffle(List& list, int detours = 1) {
        const auto begin = std::ranges::begin(list);
        const int count = int(std::ranges::size(list));
        for (; detours > 0; --detours)
            for (int index = 0; index < count; ++index)
                std::ranges::iter_swap(begin + index, begin + RandomExtensions::GetRandom(0, count));
    }

    // For a list that may be missing.
    template <class List>
    static bool IsNullOrEmpty(const List* list) {
        return !list || list->empty();
    }
    // The last chunk holds the rest. A size of 0 gives one chunk; the sign doesn't count.
    template <class T>
    static std::vector<std::vector<T>> ChunkBy(const std::vector<T>& list, int chunkSize) {
        const auto size = chunkSize == 0 ? list.size() : std::size_t(std::abs(std::int64_t(chunkSize)));
        std::vector<std::vector<T>> chunks;
        for (std::size_t index = 0; index < list.size(); ++index) {
            if (index % size == 0)
                chunks.emplace_back();
            chunks.back().push_back(list[index]);
        }
        return chunks;
    }

    // Equal elements keep their order, also when the list descends.
    template <std::ranges::random_access_range List>
    static void BubbleSort(List& list, bool descending = false) {
        using Element = std::ranges::range_value_t<List>;
        BubbleSort(
            list, [](const Element& a, const Element& b) { return int(b < a) - int(a < b); }, descending);
    }
    // The comparator gives a number below, equal to or above 0.
    template <std::ranges::random_access_range List, class Comparator>
        requires std::same_as<int, std::invoke_result_t<Comparator, std::ranges::range_reference_t<List>,
                                                        std::ranges::range_reference_t<List>>>
    static void BubbleSort(List& list, Comparator comparator, bool descending = false) {
        std::ranges::stable_sort(list, [&](const auto& a, const auto& b) {
            return descending ? comparator(a, b) > 0 : comparator(a, b) < 0;
        });
    }

    // The last place of the value; -1 when it isn't there.
    template <std::ranges::forward_range Sequence, class Equality = std::equal_to<>>
    static int IndexOf(const Sequence& sequence, const std::ranges::range_value_t<Sequence>& value,
                       Equality equality = {}) {
        if (std::ranges::empty(sequence))
            throw std::invalid_argument("Sequence contains no elements");
        int found = -1, index = 0;
        for (const auto& element : sequence) {
            if (equality(element, value))
                found = index;
            ++index;
        }
        return found;
    }
    // The element behind the first one that fits; an empty value when there is none.
    template <std::ranges::forward_range Sequence, class Predicate>
    static std::ranges::range_value_t<Sequence> Next(const Sequence& sequence, Predicate predicate) {
        auto place = std::ranges::find_if(sequence, predicate);
        if (place == std::ranges::end(sequence) || ++place == std::ranges::end(sequence))
            return {};
        return *place;
    }
    // No number in any component when there are no vectors.
    template <std::ranges::forward_range Sequence>
    static engine::Vector3 Average(const Sequence& vectors) {
        engine::Vector3 sum;
        for (const engine::Vector3& each : vectors)
            sum += each;
        return sum / float(std::ranges::distance(vectors));
    }
};

struct DictionaryExtensions {
    // Takes so many units away, each from an entry drawn anew. An entry goes when nothing is left of it.
    template <class Dictionary>
    static void DistributeDecrease(Dictionary& dictionary, int count) {
        for (; count > 0; --count) {
            if (dictionary.empty())
                throw std::out_of_range("There is no entry left to take from");
            const auto entry =
                std::next(dictionary.begin(), RandomExtensions::GetRandom(0, int(dictionary.size())));
            if (--entry->second == 0)
                dictionary.erase(entry);
        }
    }
};

struct StructuresExtensions {
    // Leaves out a missing item: an empty pointer, share or function.
    template <class T>
    static void AddWithoutNull(std::vector<T>& list, std::type_identity_t<T> item) {
        if constexpr (requires { item == nullptr; })
            if (item == nullptr)
                return;
        list.push_back(std::move(item));
    }
    // Only the whole range may be missing; its own items are taken as they are.
    template <class T, std::ranges::input_range Items>
    static void AddRangeWithoutNull(std::vector<T>& list, const Items* items) {
        if (items)
            list.insert(list.end(), std::ranges::begin(*items), std::ranges::end(*items));
    }
};

}
