#pragma once

#include "features/collections/panel/CollectionCardViewBase.hpp"

namespace Features::Collections {

// An owned card.
class CollectionCardViewMonoComponent final : public CollectionCardViewBase {
public:
    void Initialize(const CollectableCardModel& card) override;
    void ShowNew(bool isNew) { _newCardPanel->SetActive(isNew); }
    bool IsShownNew() const { return _newCardPanel->IsActiveItself(); }
    // For a card that the player has just seen turn.
    void PopNew();
    void ShowDuplicates(int count);

private:
    void ShowPicture(const CollectableCardData& data);

    engine::Ref<engine::Image> _cardIcon, _cardFrameIcon, _cardPanelNameIcon;
    engine::SpriteHandle _defaultFrame, _goldFrame;
    engine::Color _goldPlateColor, _goldOutlineColor;
    // Shown with a golden card only.
    std::vector<engine::Ref<engine::SceneObject>> _goldenParts;
    // A golden card's picture in depth, the farthest first; a card without them shows one picture.
    std::vector<engine::Ref<engine::Image>> _layers;
    engine::Ref<engine::SceneObject> _newCardPanel, _duplicatePanel;
    engine::Ref<engine::Text> _countDuplicatesText;

    BOOST_DESCRIBE_CLASS(CollectionCardViewMonoComponent, (CollectionCardViewBase), (), (),
                         (_cardIcon, _cardFrameIcon, _cardPanelNameIcon, _defaultFrame, _goldFrame,
                          _goldPlateColor, _goldOutlineColor, _goldenParts, _layers, _newCardPanel,
                          _duplicatePanel, _countDuplicatesText))
};

}
