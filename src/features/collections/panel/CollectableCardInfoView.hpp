#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "features/collections/panel/CollectionCardViewBase.hpp"

namespace Features::Collections {

// Shows one card of the album large, in depth and to be turned with the finger. A tap brings it back.
class CollectableCardInfoView final : public engine::Component {
public:
    void OnCreated() override;
    // Out of the place where it lies in the album.
    void ShowCardInfo(const engine::Transform& mainCard, const CollectableCardModel& card);
    void HideCardInfo();
    // With its panel too.
    void OnDisabled() override;

private:
    void Grow(engine::RectTransform& view, const engine::Transform& mainCard);

    engine::TemplateHandle _card, _placeHolder;
    engine::Ref<engine::SceneObject> _cardInfoRoot;
    engine::Ref<engine::Button> _background;
    engine::Ref<CollectionCardViewBase> _shown;
    engine::Subscription _backgroundTap, _cardTap;
    engine::Inject<Boot::ICameraService> _cameraService;

    BOOST_DESCRIBE_CLASS(CollectableCardInfoView, (), (), (),
                         (_card, _placeHolder, _cardInfoRoot, _background))
};

}
