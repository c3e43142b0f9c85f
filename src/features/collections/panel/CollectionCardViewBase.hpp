#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/collections/CollectableBookConfiguration.hpp"
#include "features/collections/ICollectableViewInitializable.hpp"

namespace Features::Collections {

// What all forms of an album card show.
class CollectionCardViewBase : public engine::Component, public ICollectableViewInitializable {
public:
    void Initialize(const CollectableCardModel& card) override;
    // Of the name.
    void SetOutlineColor(const engine::Color& color);

protected:
    const CollectableSetConfigData& SetOf(const CollectableCardModel& card) const {
        return _book->CollectableSets.at(std::size_t(card.IndexSet));
    }

private:
    engine::Ref<engine::Text> _name;
    std::vector<engine::Ref<engine::SceneObject>> _placeHolderStars;
    engine::Config<CollectableBookConfiguration> _book;

    BOOST_DESCRIBE_CLASS(CollectionCardViewBase, (), (), (), (_name, _placeHolderStars))
};

}
