/*
 * Turns an animation file into a shared Clip and keeps the table of properties that its tracks may
 * change. A handle read from text asks the loaded clips first; on a miss the file is read, its
 * problems are logged, unusable tracks are dropped and the length is settled. The table gives the
 * size that keys are checked against here and the setter that playing calls later. Libraries with
 * properties of their own have to add them before a clip that names them is loaded, or its tracks
 * are dropped.
 */
#include "engine/animation/Clip.hpp"

#include "engine/animation/AnimatedProperty.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/reflection/JsonText.hpp"
#include "engine/storage/Files.hpp"

#include <algorithm>
#include <map>

namespace engine {

namespace {

// Built on first use, so that Add may also run while other statics are being set up. The keys are
// views and copy no text: an added name has to live as long as the table.
std::map<std::string_view, AnimatedProperty>& Properties() {
    static std::map<std::string_view, AnimatedProperty> properties{
        {"Position",
         {"Position", 3,
          [](SceneObject& object, std::span<const float> value) {
              object.GetTransform().SetLocalPosition({value[0], value[1], value[2]});
          }}},
        {"AnchoredPosition",
         {"AnchoredPosition", 2,
          [](SceneObject& object, std::span<const float> value) {
              // An object without a RectTransform is left as it is.
              if (RectTransform* rect = object.Rect())
                  rect->SetAnchoredPosition({value[0], value[1]});
          }}},
        {"Anchors",
         {"Anchors", 4,
          [](SceneObject& object, std::span<const float> value) {
              if (RectTransform* rect = object.Rect())
                  rect->SetAnchors({value[0], value[1]}, {value[2], value[3]});
          }}},
        {"Size",
         {"Size", 2,
          [](SceneObject& object, std::span<const float> value) {
              if (RectTransform* rect = object.Rect())
                  rect->SetSizeDelta({value[0], value[1]});
          }}},
        {"Scale",
         {"Scale", 3,
          [](SceneObject& object, std::span<const float> value) {
              object.GetTransform().SetLocalScale({value[0], value[1], value[2]});
          }}},
        {"Angles",
         {"Angles", 3,
          [](SceneObject& object, std::span<const float> value) {
              object.GetTransform().SetLocalAngles({value[0], value[1], value[2]});
          }}},
        {"Active",
         {"Active", 1,
          [](SceneObject& object, std::span<const float> value) { object.SetActive(value[0] >= 0.5f); }}},
    };
    return properties;
}

std::filesystem::path FileOf(std::string_view address) { return ContentFile("animations", address, ".json"); }

// A missing or unreadable file gives a clip without tracks that still bears its address, so that
// the handle is written back as it was read.
std::shared_ptr<const Clip> Load(const std::string& address) {
    const auto text = ReadFile(FileOf(address));
    if (!text) {
        DebugLog::Error("There is no animation " + address + "; an empty one stands in");
        return std::make_shared<Clip>(Clip{.Name = address});
    }
    Clip clip;
    try {
        clip = FromJsonText<Clip>(*text);
    } catch (const JsonError& error) {
        DebugLog::Error("animations/" + address + ".json: " + error.what());
    }
    clip.Name = address;
    for (const std::string& problem : clip.Problems())
        DebugLog::Error("animations/" + address + ".json: " + problem);
    // Has to come before the lengths below, which ask each track for its last key. It also lets
    // ClipPlayer use what Find returns without a check.
    std::erase_if(clip.Tracks, [](const Clip::Track& track) {
        const AnimatedProperty* property = AnimatedProperty::Find(track.Property);
        return !property || track.Keys.empty() || std::ranges::any_of(track.Keys, [&](const Clip::Key& key) {
            return key.Value.size() != property->Size;
        });
    });
    // A written length counts only if it reaches past the last key: with 1 written and a last key
    // at 1.5 the clip lasts 1.5 seconds, with 2 written it lasts 2.
    for (const Clip::Track& track : clip.Tracks)
        clip.Length = std::max(clip.Length, track.Keys.back().Time);
    return std::make_shared<Clip>(std::move(clip));
}

}

void AnimatedProperty::Add(const AnimatedProperty& property) { Properties()[property.Name] = property; }

// The pointer stays valid when more properties are added, as a map does not move its entries.
// Adding a known name again changes the entry behind it.
const AnimatedProperty* AnimatedProperty::Find(std::string_view name) {
    const auto place = Properties().find(name);
    return place == Properties().end() ? nullptr : &place->second;
}

std::vector<float> Clip::Track::At(float time) const {
    // The first key later than the time. So of two keys at one moment the second holds, and the
    // division below is not by zero. With linear keys of 10 at 0 s and 20 at 2 s, 0.5 s is a share
    // of 0.25 and gives 12.5.
    const auto next = std::ranges::upper_bound(Keys, time, {}, &Key::Time);
    if (next == Keys.begin())
        return Keys.front().Value;
    const Key& from = *std::prev(next);
    if (next == Keys.end())
        return from.Value;
    const float share = Eased(next->Ease, (time - from.Time) / (next->Time - from.Time));
    std::vector<float> value(from.Value);
    for (std::size_t index = 0; index < value.size(); ++index)
        value[index] += (next->Value[index] - value[index]) * share;
    return value;
}

// Names the first problem of each track only, since the later checks rest on the earlier ones: a
// key's size can be compared only for a known property.
std::vector<std::string> Clip::Problems() const {
    std::vector<std::string> problems;
    for (const Track& track : Tracks) {
        const AnimatedProperty* property = AnimatedProperty::Find(track.Property);
        if (!property)
            problems.push_back("nothing is called " + track.Property);
        else if (track.Keys.empty())
            problems.push_back(track.Property + " has no keys");
        else if (std::ranges::any_of(track.Keys,
                                     [&](const Key& key) { return key.Value.size() != property->Size; }))
            problems.push_back("each key of " + track.Property + " has " + std::to_string(property->Size) +
                               " numbers");
        else if (!std::ranges::is_sorted(track.Keys, {}, &Key::Time))
            problems.push_back("the keys of " + track.Property + " stand in the order of their time");
    }
    return problems;
}

bool TextForm<ClipHandle>::FromText(ClipHandle& clip, std::string_view address) {
    // Weak, so that a clip goes with its last handle and is read from its file again when next
    // asked for.
    static std::map<std::string, std::weak_ptr<const Clip>, std::less<>> loaded;
    // ToText writes no clip as an empty address, so this is no failure.
    if (address.empty()) {
        clip = nullptr;
        return true;
    }
    auto& known = loaded[std::string(address)];
    clip = known.lock();
    if (!clip)
        known = clip = Load(std::string(address));
    return true;
}

bool TextForm<ClipHandle>::Exists(std::string_view address) {
    return std::filesystem::exists(FileOf(address));
}

}
